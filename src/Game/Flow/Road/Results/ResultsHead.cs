using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The upper part of the results: the rider's picture, a word of praise and the metres. If there is much below it, the three stand side by
/// side to save height.
/// </summary>
sealed class ResultsHead : Component
{
    internal const float High = 471;
    const float Low = 252;

    GameObject emblem = null!, praise = null!, metres = null!;
    bool isLow;

    public static GameObject Build(GameObject emblem, GameObject praise, GameObject metres) =>
        Kit.Box("Head").With(emblem, praise, Kit.Box("Metres").With(metres)).And<ResultsHead>(h => (h.emblem, h.praise, h.metres) = (emblem, praise, metres));

    public override void OnEnable() => Arrange(low: false);

    /// <summary>Whether it stands beside the other results, and not above them.</summary>
    public bool StandsApart
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Object.GetOrAdd<LayoutElement>().Ignored = value;
            Object.LocalScale = Vector3.One;
            Arrange(low: false);
        }
    }

    public void Stand(Vector2 at, float size)
    {
        Object.At(Anchor.Centre, at.X, at.Y, ResultsScreen.Width, High);
        Object.LocalScale = new(size);
    }

    /// <summary>Makes it as low as possible. False if it is already.</summary>
    public bool Duck()
    {
        if (isLow || StandsApart) return false;
        Arrange(low: true);
        return true;
    }

    void Arrange(bool low)
    {
        const float disc = ResultsScreen.DiscSize, small = 0.84f, beside = 106;
        isLow = low;
        Object.Sized(0, low ? Low : High);
        emblem.LocalScale = new(low ? small : 1);
        // The Arabic word for metres reaches far below its line, so the text is smaller and higher.
        bool hasTail = Texts.RightToLeft;
        float raised = hasTail ? 10 : 0;
        metres.Parent!.LocalScale = new((low ? small : 1) * (hasTail ? 0.78f : 1));
        if (low)
        {
            emblem.At(Centre, -212, 0, disc, disc);
            // Lower than the middle, because the purse hangs over the corner.
            praise.At(Centre, beside, 14, 400, 88);
            metres.Parent.At(Centre, beside, raised - 66, 480, 130);
        }
        else
        {
            // The praise covers the lower edge of the disc.
            emblem.At(Top, 0, -13, disc, disc);
            praise.At(Top, 0, -223, 640, 96);
            metres.Parent.At(Top, 0, raised - 313, 640, 158);
        }
        // Beside the disc there is no room for the stars.
        foreach (var star in emblem.Find("Honours")!.Children) star.On = !low;
    }
}
