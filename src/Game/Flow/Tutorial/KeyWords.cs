namespace Trovano;

/// <summary>
/// Who rides by keys is told of keys: the text beside it changes to the one whose term ends in "Keys", if there is one, and a picture
/// of a hand to that of the space bar.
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
