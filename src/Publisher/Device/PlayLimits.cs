using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// The register of players in China: who is grown up, how long minors may play, and what they may spend. This computer has no
/// such register, lets everybody play, and keeps what was bought.
/// </summary>
public sealed class PlayLimits(LocalPublisher publisher)
{
    const int Success = 1, Resume = 0;

    readonly Kept<List<JsonObject>> receipts = publisher.Keep<List<JsonObject>>("receipts.json");

    public static bool IsGuest => false;

    public void Begin(Address to) => Answer(to, LimitResult.Ready);
    public void Certify(string account, Address to) => Answer(to, LimitResult.Certified);
    public void Behave(Address to) => Answer(to, LimitResult.Behaved);

    /// <param name="cents">Nobody is told how much is too much: money is only played here.</param>
    public void Check(double cents, string currency, Address to) => Answer(to, LimitResult.PurchaseChecked);

    public void Report(string receipt)
    {
        if (Json.Object(receipt) is not { } bought) return;
        receipts.Value.Add(bought);
        receipts.Save();
    }

    void Answer(Address to, LimitResult type) => publisher.Answers.Send(to, () => new JsonObject
    {
        ["result_type"] = (int)type, ["code"] = Success, ["state"] = true, ["content"] = "", ["event_action"] = Resume,
    });

    enum LimitResult { Ready = 8001, Certified = 8003, PurchaseChecked = 8004, Behaved = 8006 }
}
