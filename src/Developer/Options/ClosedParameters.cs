using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Opens what the publisher leaves closed. It stays open until the program ends.</summary>
[Option("Closed by the publisher")]
static class ClosedParameters
{
    const string Links = "links", Page = "https://trovano.example";

    static readonly JsonObject all = Json.Object(Content.Text(Path.ChangeExtension(ParameterChecks.ClosedFile, null)))!;
    static readonly PerGame<string> chosen = new(static () => Parameters.First());

    static JsonNode Record => all[Parameter]!;

    /// <summary>Parameters without a value that opens them are left out, because the game never asks for them.</summary>
    static IEnumerable<string> Parameters => all.Where(static known => known.Value![ParameterChecks.Opens] is not null).Select(static known => known.Key);

    [Among(nameof(Parameters))]
    public static string Parameter { get => chosen.Value; set => chosen.Value = value; }

    public static string Brings => $"{Record[ParameterChecks.Brings]}";
    public static string ClosedBecause => $"{Record[ParameterChecks.Because]}";

    /// <summary>The zoo is opened again, because most parameters are read only then.</summary>
    public static void OpenParameter()
    {
        var publisher = PublisherLink.Publisher;
        publisher.Parameters.Change(Parameter, Json.TextOf(Record[ParameterChecks.Opens]));
        foreach (var link in Record[Links]?.AsArray() ?? []) publisher.Rules.GameLinks[$"{link}"] = Page;
        OnlineParameter.InitFireBaseParameter();
        NewDay.Begin();
    }
}
