/*
 * Searches the game's assembly by reflection for static fields whose contents could pass from one
 * game to the next in the same process. OutlivingAGame lists such fields of one type, and IsFixed
 * decides whether a field's type can change at all. The first test applies this to all types that
 * IsWritten lets through. The second applies it to Forgetful, which shows that the search does
 * find what it should.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Game.Tests.Foundation;

/// <summary>A new game in the same process must not find anything of the previous one.</summary>
public class StaticFieldTests
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    [Fact]
    public void What_can_change_belongs_to_one_game()
    {
        string found = string.Join(", ", typeof(World).Assembly.GetTypes().Where(IsWritten).SelectMany(OutlivingAGame));
        Assert.True(found == "", $"{found}: use PerGame, or only fields that cannot be written");
    }

    [Fact]
    public void A_field_that_outlives_a_game_is_found() =>
        Assert.Equal(["Forgetful.Count", "Forgetful.Names", "Forgetful.Score"], OutlivingAGame(typeof(Forgetful)).Order());

#pragma warning disable CS0169, CS0414, IDE0051, IDE0052
    /// <summary>
    /// The first three fields must pass: one belongs to a game, and the types of the others count
    /// as fixed. Names is readonly, but its list can still grow; Score and Count can be assigned.
    /// </summary>
    static class Forgetful
    {
        static readonly PerGame<List<string>> riders = new(static () => []);
        static readonly string[] colours = ["red"];
        static readonly Range range = 1..2;
        static readonly List<string> Names = [];
        static int Score { get; set; }
        static int Count;
    }
#pragma warning restore

    /// <summary>
    /// C# source cannot have "&lt;" in a name, so this leaves out generated types, such as those
    /// behind lambdas.
    /// </summary>
    static bool IsWritten(Type type) => !type.FullName!.Contains('<');

    /// <summary>
    /// A field passes if it is a constant, or readonly with a fixed type. The field behind the
    /// property Score is called "&lt;Score&gt;k__BackingField", and the pattern reduces that to
    /// "Score".
    /// </summary>
    static IEnumerable<string> OutlivingAGame(Type type) =>
        from field in type.GetFields(Statics)
        where !field.IsLiteral && !(field.IsInitOnly && IsFixed(field.FieldType, []))
        select type.Name + "." + Regex.Replace(field.Name, "<(.*)>.*", "$1");

    static bool IsFixed(Type type, HashSet<Type> known)
    {
        // A type that was met before counts as fixed, which ends the recursion for types that
        // contain themselves. Its first visit gives the real answer.
        if (!known.Add(type) || type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Type)) return true;
        if (type.IsArray) return IsFixed(type.GetElementType()!, known);
        if (type.IsAssignableTo(typeof(Delegate)) || type.IsAssignableTo(typeof(Regex))) return true;
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(PerGame<>)) return true;
        if (type == typeof(JsonSerializerOptions)) return true; // can't be changed after its first use
        if (type.Namespace is "System.Collections.Frozen" or "System.Collections.Immutable") return true;
        // An interface may hide anything, so it fails. The fields of a class must be readonly
        // themselves, while those of a struct are protected by the readonly field that holds it.
        // List<string> fails because its count can be written.
        return !type.IsInterface && !type.IsAssignableTo(typeof(Node)) && type.GetFields(Instance)
            .All(field => (field.IsInitOnly || type.IsValueType) && IsFixed(field.FieldType, known));
    }
}
