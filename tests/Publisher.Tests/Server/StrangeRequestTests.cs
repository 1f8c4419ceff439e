using System.Reflection;

namespace Publisher.Tests.Server;

/// <summary>Requests that the game never sends, but that somebody else might.</summary>
public class StrangeRequestTests
{
    public static readonly TheoryData<string> Actions = [.. Methods.Select(static action => action.Name)];

    static IEnumerable<(string Name, ParameterInfo[] Takes)> Methods =>
        typeof(ServerFeature).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(ServerFeature)))
            .SelectMany(static type => type.GetMethods(
                BindingFlags.Instance | BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly))
            .Where(static method => method.IsDefined(typeof(ActionAttribute)))
            .Select(static method => (method.GetCustomAttribute<ActionAttribute>()!.Name, method.GetParameters()
                .Where(static value => value.ParameterType != typeof(ServerRequest)).ToArray()));

    /// <summary>Each request gets an error code, logs nothing and changes no record.</summary>
    [Theory, MemberData(nameof(Actions))]
    public void Nobody_can_break_anything(string action)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada"), ben = computer.LogIn("ben");
        computer.Found(ada, "River Giants");
        computer.Wait(new(2026, 12, 26, 12, 3, 0, DateTimeKind.Utc));
        computer.Get(ada, "getClanMissionList");
        var takes = Methods.First(method => method.Name == action).Takes;
        string With(Func<Type, string> value) => $"{{{string.Join(',', takes.Select(each => $"\"{each.Name}\":{value(each.ParameterType)}"))}}}";
        string huge = $"\"{new string('Z', 100_000)}\"", before = computer.Records;

        if (takes.Any(static value => !value.HasDefaultValue)) Assert.NotEqual(0, computer.Code(ada, action, "{}"));
        if (takes.Length > 0)
        {
            Assert.NotEqual(0, computer.Code(ada, action, With(static type => type == typeof(string) ? "[7]" : "{\"a\":1.5}")));
            Assert.NotEqual(0, computer.Code(ada, action, With(type => huge)));
            // The answer does not matter here, as long as nothing changes that belongs to others.
            computer.Code(ben, action, With(static type => type == typeof(string) ? "\"\"" : type == typeof(int) ? $"{int.MinValue}" : "[-1]"));
        }
        // A request in another player's name, from a device that is not his.
        computer.Ask(ada, action, With(static type => type == typeof(string) ? "\"1001\"" : type == typeof(int) ? "1" : "[1]"), device: "another phone");

        // Only these requests are open to players who are not logged in.
        if (action is not ("login" or "getCheckinInfo" or "checkinToday" or "checkinMissedDay"))
            Assert.True(before == computer.Records, $"\"{action}\" has written down a number that makes no sense, or a wish in another's name. Refuse the one with a ServerRefusal; PlayerBook.Of refuses the other.");
        Assert.Empty(computer.Complaints);
    }
}
