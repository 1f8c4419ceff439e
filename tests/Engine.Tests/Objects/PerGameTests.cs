namespace Engine.Tests.Objects;

public class PerGameTests : Fresh
{
    /// <summary>While the game starts, its background tasks and the game itself may ask for a value at the same time.</summary>
    [Fact]
    public async Task Threads_that_ask_first_at_the_same_time_get_the_same_value()
    {
        const int threads = 4;
        using var together = new Barrier(threads);
        var names = new PerGame<object>(static () =>
        {
            Thread.Sleep(20);
            return new();
        });
        object[] got = await Task.WhenAll(Enumerable.Range(0, threads).Select(_ => Task.Factory.StartNew(() =>
        {
            together.SignalAndWait();
            return names.Value;
        }, TaskCreationOptions.LongRunning)));
        Assert.Single(got.Distinct());
    }
}
