namespace Engine.Desktop;

/// <summary>
/// A vertex and a fragment shader that were compiled apart. Animals, grass and rocks move in their own ways and are coloured
/// alike: the driver makes and keeps that colouring once.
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
        // A whole program would win over the pair.
        Gl.UseProgram(0);
        Gl.BindProgramPipeline(id);
    }
}
