namespace Engine;

/// <summary>
/// The smallest and the largest number that makes sense here, in each entry of a list or along each axis. A number that
/// says nothing goes from 0 to <see cref="Written.Usual"/>.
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
