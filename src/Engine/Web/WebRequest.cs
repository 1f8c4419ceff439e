namespace Engine;

/// <summary>A request to a server. It is answered exactly once, at the beginning of a frame, whatever happens.</summary>
public sealed class WebRequest : Operation
{
    readonly CancellationTokenSource giveUp = new();
    readonly Action<WebAnswer>? then;
    readonly string? file;

    internal WebRequest(WebCall call, Action<WebAnswer>? then, string? file) => (Call, this.then, this.file) = (call, then, file);

    internal WebCall Call { get; }
    internal CancellationToken GivenUp => giveUp.Token;
    internal bool IsCancelled { get; private set; }

    /// <summary>The answer. Null until the request is done.</summary>
    public WebAnswer? Answer { get; private set; }

    /// <summary>Cancels the request. Its answer then says so.</summary>
    public void Cancel()
    {
        if (Done) return;
        IsCancelled = true;
        giveUp.Cancel();
    }

    internal void GiveUpAfter(TimeSpan limit) => giveUp.CancelAfter(limit);

    WebAnswer Kept(WebAnswer answer)
    {
        if (file is null || !answer.Good) return answer;
        try { Files.Write(file, answer.Body); }
        catch (ArgumentException error) { return WebAnswer.None(error.Message); }
        return answer;
    }

    internal void Deliver(WebAnswer answer)
    {
        Answer = IsCancelled ? WebAnswer.None("cancelled") : Kept(answer);
        giveUp.Dispose();
        Finish();
        try { then?.Invoke(Answer); }
        catch (Exception error) { Log.Error($"the answer of {Call.Address}", error); }
    }
}
