/*
 * Polls Left on every update, but writes the Text on the same object only when the number has
 * changed.
 */
namespace Trovano;

/// <summary>A countdown. Its text changes each second.</summary>
public sealed class CountdownText : Component
{
    public Func<int> Left = static () => 0;
    /// <summary>
    /// Differs from the default Left of 0, so even that is written once.
    /// </summary>
    int shown = -1;

    public override void OnUpdate()
    {
        if (Left() is var left && left == shown) return;
        Get<Text>()!.Value = OstrixGameUtils.GetDHM(shown = left, 2);
    }

    public static GameObject Build(Func<int> left, TextStyle? style = null) =>
        Kit.Text("Countdown", "", style ?? Theme.Small).And<CountdownText>(c => c.Left = left);
}
