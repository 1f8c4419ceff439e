namespace Engine;

/// <summary>
/// The smallest and the largest number allowed here. For a list or a vector it holds for each number in it. A number without this
/// attribute must be from 0 to <see cref="Written.Usual"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public class BetweenAttribute(double least, double most = Written.Usual) : RuleAttribute
{
    public double Nearest(double number) => Math.Clamp(number, least, most);

    internal override void Check(string name, ContentValue value)
    {
        foreach (var item in value.Items.Concat(value.Fields.Values)) Check(name, item);
        foreach (string word in value.Text.Split(' '))
            if (ContentReader.TryNumber(word, out double number) && (number < least || number > most))
                throw value.Wrong(Written.OutOfRange(name, number, least, most));
    }
}
