const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

/** A plugin that writes lines into the project that `prebuild` makes, below the line that `anchor` finds. */
module.exports = (tag, anchor, lines) => (config) =>
  withMainApplication(config, (file) => {
    file.modResults.contents = CodeGenerator.mergeContents({
      src: file.modResults.contents,
      newSrc: lines,
      tag,
      anchor,
      offset: 1,
      comment: '    //',
    }).contents;
    return file;
  });
