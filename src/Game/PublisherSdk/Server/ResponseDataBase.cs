using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The server's reply.</summary>
public sealed class ResponseDataBase
{
    /// <summary>0 means success.</summary>
    public int code;

    public JsonNode? data;

    public bool IsSuccess => code == 0;

    public string GetStrData() => Json.TextOf(data);
}
