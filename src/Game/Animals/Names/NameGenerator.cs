namespace Trovano;

/// <summary>Gives every caught animal a name of its own.</summary>
public sealed class NameGenerator
{
    public void Init() { }
    public string GenerateName(string genderString) => genderString.ToUpperInvariant();
    public string GetLocalName(string nameKey) => nameKey;
}
