namespace Trovano;

public sealed partial class UIController
{
    /// <summary>The stack of bars above the buttons of the results screen.</summary>
    public GameObject? offerBarList;

    /// <summary>The height of a bar with the gap to the next one. It is the same as for missions, which stand in the same stack.</summary>
    public float barHeight = MissionPages.Height;

    /// <summary>How a bar grows and shrinks. The length of the curve is also the time in seconds, in which it is read from 0 to 1.</summary>
    public Curve barRevealCurve = new((0, 0), (0.2f, 1.08f), (0.35f, 1), (1, 1)), barHideCurve = new((0, 1), (0.25f, 0), (1, 0));
}
