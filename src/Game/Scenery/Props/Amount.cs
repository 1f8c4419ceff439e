namespace Trovano;

/// <summary>A number in a row of a prop: "1.5", or "0.8~1.2" to draw another one for every copy.</summary>
readonly record struct Amount(float Least, float Most)
{
    public float Draw(Dice dice) => Least == Most ? Least : dice.Range(Least, Most);

    public void Require(string name, double least, double most)
    {
        Written.RequireBetween(name, Least, least, most);
        Written.RequireBetween(name, Most, least, most);
    }

    public static bool TryParse(string text, out Amount amount)
    {
        int wave = text.IndexOf('~');
        string least = wave < 0 ? text : text[..wave], most = wave < 0 ? text : text[(wave + 1)..];
        bool isNumber = Written.IsNumber(least, out float from)
            & Written.IsNumber(most, out float to);
        amount = new(from, to);
        return isNumber;
    }
}
