const writeIntoMainApplication = require('./writeIntoMainApplication.cjs');

/**
 * Mends two habits of Android's HTTP client, in the project that `prebuild` writes:
 * - When a connection breaks while an answer is awaited, it sends the call again by itself: a second ride.
 *   It doesn't with a body that can be sent only once. What became of the change, the app finds out.
 * - After a tunnel it goes on using a connection that carries nothing any more. It only checks one on which a
 *   read has timed out, and React Native limits the whole call alone. So a read gives up a second earlier.
 */
module.exports = writeIntoMainApplication(
  'http-client',
  /loadReactNative\(this\)/,
  `    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.addInterceptor { chain ->
        val request = chain.request()
        val body = request.body?.let {
          object : okhttp3.RequestBody() {
            override fun contentType() = it.contentType()
            override fun contentLength() = it.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = it.writeTo(sink)
            override fun isOneShot() = true
          }
        }
        // 0 is no limit.
        val seconds = chain.call().timeout().timeoutNanos() / 1_000_000_000 - 1
        chain
          .withReadTimeout(maxOf(seconds, 0).toInt(), java.util.concurrent.TimeUnit.SECONDS)
          .proceed(request.newBuilder().method(request.method, body).build())
      }
    }`,
);
