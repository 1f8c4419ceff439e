namespace Trovano;

public sealed partial class UIController
{
    /// <summary>The stack of bars above the buttons of the results.</summary>
    public GameObject? offerBarList;

    /// <summary>As high as the missions among which they stand, with the gap to the next bar.</summary>
    public float barHeight = MissionPages.Height;

    /// <summary>A bar takes as many seconds as its curve is long, and reads the curve from 0 to 1 in that time.</summary>
    public Curve barRevealCurve = new((0, 0), (0.2f, 1.08f), (0.35f, 1), (1, 1)), barHideCurve = new((0, 1), (0.25f, 0), (1, 0));
}
