namespace Engine;

/// <summary>Sends requests over the real network, on another thread than the game's.</summary>
static class WebClient
{
    static readonly HttpClient client = new(new SocketsHttpHandler { PooledConnectionLifetime = TimeSpan.FromMinutes(5) })
    {
        Timeout = Timeout.InfiniteTimeSpan
    };

    /// <summary>Sends a request. For a long answer the time limit applies to each part, so that a slow connection can finish and a dead one ends.</summary>
    public static async Task<WebAnswer> Send(WebRequest request, TimeSpan limit, bool isLong, long mostBytes)
    {
        try
        {
            request.GiveUpAfter(limit);
            using var message = Message(request.Call);
            using var response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, request.GivenUp);
            long length = response.Content.Headers.ContentLength ?? 0;
            using var body = new MemoryStream();
            await using var stream = await response.Content.ReadAsStreamAsync(request.GivenUp);
            byte[] part = new byte[1 << 16];
            while (await stream.ReadAsync(part, request.GivenUp) is var read and > 0)
            {
                // The server may not be the one we expect, so its answer must not fill the memory.
                if (body.Length + read > mostBytes) return WebAnswer.None($"the answer is larger than {mostBytes} bytes");
                body.Write(part, 0, read);
                if (length > 0) request.Progress = MathF.Min(0.99f, (float)body.Length / length);
                if (isLong) request.GiveUpAfter(limit);
            }
            return new((int)response.StatusCode, body.ToArray()) { Length = Math.Max(length, body.Length) };
        }
        catch (OperationCanceledException)
        {
            return WebAnswer.None($"no answer in {limit.TotalSeconds} s");
        }
        catch (Exception error)
        {
            // Any error becomes an answer, because nobody else would ever answer this request.
            return WebAnswer.None(error.Message);
        }
    }

    static HttpRequestMessage Message(WebCall call)
    {
        var message = new HttpRequestMessage(new(call.Method), call.Address);
        if (call.Method is "PUT" or "POST") message.Content = new ByteArrayContent(call.Body);
        foreach (var (name, value) in call.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value)) message.Content?.Headers.TryAddWithoutValidation(name, value);
        return message;
    }
}
