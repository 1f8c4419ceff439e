namespace Trovano;

/// <summary>
/// For players who use the keyboard. A text beside this component changes to the one whose term ends in "Keys", if there is one, and the
/// picture of a hand changes to the space bar.
/// </summary>
public sealed class KeyWords : Component
{
    Text? words;
    Image? picture;
    string hands = "", keys = "";
    bool tellsOfKeys;

    public static string Find(string term) => Input.ByKeys && Texts.Find(term + "Keys") is { } words ? words : Texts.Get(term);

    public override void OnCreate()
    {
        (words, picture) = (Get<Text>(), Get<Image>());
        hands = keys = words?.Term ?? "";
        if (Texts.Find(hands + "Keys") is not null) keys = hands + "Keys";
    }

    public override void OnEnable() => Tell();

    public override void OnUpdate()
    {
        if (Input.ByKeys != tellsOfKeys) Tell();
    }

    void Tell()
    {
        tellsOfKeys = Input.ByKeys;
        words?.Term = tellsOfKeys ? keys : hands;
        picture?.Sprite = tellsOfKeys ? "keySpace" : "hand";
    }
}
