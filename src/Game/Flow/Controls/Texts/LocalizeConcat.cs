namespace Trovano;

/// <summary>Shows two texts in one label, in the player's language.</summary>
public sealed class LocalizeConcat : Component
{
    public string term1 = "", term2 = "";

    /// <summary>What stands between the two: the term of a text, or the sign itself.</summary>
    public string separator = "";

    public override void OnEnable()
    {
        Texts.Changed += Refresh;
        Refresh();
    }

    public override void OnDisable() => Texts.Changed -= Refresh;

    public void Say(string first, string second)
    {
        (term1, term2) = (first, second);
        Refresh();
    }

    public void Refresh() => Get<Text>()?.Value = Texts.Get(term1) + (Texts.Find(separator) ?? separator) + Texts.Get(term2);
}
