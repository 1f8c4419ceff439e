namespace Trovano;

/// <summary>On the veil behind a panel: a press beside it closes what the back key closes.</summary>
public sealed class ClosesBeside : Component, IPointerClick
{
    /// <summary>Nobody has read yet what has just come up under his finger.</summary>
    const double SettleSeconds = 0.5;

    double shownAt;

    public override void OnEnable() => shownAt = Time.Real;

    public void OnPointerClick(PointerEvent e)
    {
        if (Time.Real < shownAt + SettleSeconds) return;
        var screen = Object.Parent!;
        // What somebody writes is not thrown away by a press.
        if (screen.GetInChildren<TextField>() is null) screen.Get<UIBack>()?.Hide();
    }
}
