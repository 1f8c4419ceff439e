namespace Engine.Desktop;

/// <summary>
/// A vertex and a fragment shader that were compiled separately. Animals, grass and rocks move in different ways but are coloured in the same
/// way, so the driver compiles the colouring only once.
/// </summary>
sealed unsafe class ShaderPair
{
    readonly uint id = Gl.Make(Gl.GenProgramPipelines);

    public ShaderPair(ShaderProgram vertex, ShaderProgram fragment)
    {
        Gl.BindProgramPipeline(id);
        Gl.UseProgramStages(id, Gl.VertexStage, vertex.Id);
        Gl.UseProgramStages(id, Gl.FragmentStage, fragment.Id);
    }

    public void Use()
    {
        // If a whole program were still in use, the driver would prefer it to this pair.
        Gl.UseProgram(0);
        Gl.BindProgramPipeline(id);
    }
}
