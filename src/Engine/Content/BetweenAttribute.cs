namespace Engine;

/// <summary>The smallest and the largest number that makes sense here; anything else is refused when the file is read.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public sealed class BetweenAttribute(double least, double most) : Attribute
{
    internal void Check(string name, ContentValue value)
    {
        foreach (var item in value.Items) Check(name, item);
        if (value.Items.Count > 0 || !ContentReader.TryNumber(value, out double number) || (number >= least && number <= most)) return;
        throw value.Wrong($"{name} is {value.Text}, but goes from {ContentReader.Write(least)} to {ContentReader.Write(most)}; did you mean {ContentReader.Write(Math.Clamp(number, least, most))}?");
    }
}
