using static Engine.Anchor;

namespace Trovano;

/// <summary>The rider in his disc, a word of praise and his metres. After a ride that has much to tell they stand beside each other and leave room for it.</summary>
sealed class ResultsHead : Component
{
    internal const float High = 471;
    const float Low = 252;

    GameObject emblem = null!, praise = null!, metres = null!;
    bool isLow;

    public static GameObject Build(GameObject emblem, GameObject praise, GameObject metres) =>
        Kit.Box("Head").With(emblem, praise, Kit.Box("Metres").With(metres)).And<ResultsHead>(h => (h.emblem, h.praise, h.metres) = (emblem, praise, metres));

    public override void OnEnable() => Arrange(low: false);

    /// <summary>Beside the rest of the story, and no more above it.</summary>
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

    /// <summary>Takes as little height as it can. False if it did already.</summary>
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
        // The Arabic metre reaches far below its line, where the next panel begins.
        bool hasTail = Texts.RightToLeft;
        float raised = hasTail ? 10 : 0;
        metres.Parent!.LocalScale = new((low ? small : 1) * (hasTail ? 0.78f : 1));
        if (low)
        {
            emblem.At(Centre, -212, 0, disc, disc);
            // The purse hangs over the corner.
            praise.At(Centre, beside, 14, 400, 88);
            metres.Parent.At(Centre, beside, raised - 66, 480, 130);
        }
        else
        {
            // The praise is written across the foot of the disc.
            emblem.At(Top, 0, -13, disc, disc);
            praise.At(Top, 0, -223, 640, 96);
            metres.Parent.At(Top, 0, raised - 313, 640, 158);
        }
        // Beside the disc there is no room for them.
        foreach (var star in emblem.Find("Honours")!.Children) star.On = !low;
    }
}
