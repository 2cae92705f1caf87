type PackageJson = { name: string; version: string };

const UNKNOWN: PackageJson = { name: '<unknown package>', version: '<unknown version>' };

const readPackageJson = (): PackageJson => {
  try {
    const files = process.getBuiltinModule('node:fs');
    const { name, version } = JSON.parse(files.readFileSync('package.json', 'utf8'));
    return { name: name ?? UNKNOWN.name, version: version ?? UNKNOWN.version };
  } catch {
    return UNKNOWN;
  }
};

/** Of the service in whose folder this runs. */
export const packageJson = readPackageJson();
