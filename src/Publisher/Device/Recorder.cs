using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The screen recorder of a phone. Computers have their own recorders, so every request is refused.</summary>
public sealed class Recorder(LocalPublisher publisher)
{
    const int Failed = 0;

    public static bool IsSupported => false;

    public void Begin(string config, Address to) => Refuse(ResultType.RecorderReady, to);
    public void Start(Address to) => Refuse(ResultType.RecordingStarted, to);
    public void Stop(Address to) => Refuse(ResultType.RecordingStopped, to);
    public void Show(Address to) => Refuse(ResultType.RecordingShown, to);

    void Refuse(ResultType type, Address to) =>
        publisher.Answers.Send(to, type, Failed, new JsonObject { ["error"] = "There is no recorder on this computer" });
}
