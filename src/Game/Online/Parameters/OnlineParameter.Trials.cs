namespace Trovano;

// What is tried out, and what is told after an update.
public static partial class OnlineParameter
{
    public static string GetABTestData() => Text(OnlineParameConstants.AB_TEST_DATA);
}
