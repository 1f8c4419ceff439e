/*
 * Holds the addresses of the OpenGL functions as typed function pointers, so that a call goes
 * straight to the driver without marshalling. GlLibrary.Find fills all these fields together when
 * the class is initialised, and one function that cannot be found makes the whole class unusable,
 * since .NET does not repeat a failed initialisation. The casts are not checked: a wrong parameter
 * list compiles and corrupts the call. Make, Number and Offers wrap the functions that answer
 * through pointers. The functions act on the OpenGL context that is current on the calling thread,
 * and what they bind or switch stays so until it is changed.
 */
namespace Engine.Desktop;

/// <summary>The functions of the graphics driver, under their own names. They can be called once a window is open.</summary>
static unsafe partial class Gl
{
    // State
    public static readonly delegate* unmanaged<uint, void> Enable = (delegate* unmanaged<uint, void>)GlLibrary.Find("glEnable");
    /// <summary>
    /// QuadPainter.Draw switches Blend off again at its end, but leaves CullFaces and DepthTest as
    /// it set them. Code that draws after it cannot count on their earlier values.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> Disable = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDisable");
    /// <summary>
    /// With 0 the depth test still works but nothing is written. The mask also holds for Clear, so
    /// a depth buffer cannot be cleared until it is 1 again.
    /// </summary>
    public static readonly delegate* unmanaged<byte, void> DepthMask = (delegate* unmanaged<byte, void>)GlLibrary.Find("glDepthMask");
    public static readonly delegate* unmanaged<uint, void> DepthFunc = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDepthFunc");
    /// <summary>
    /// One byte each for red, green, blue and alpha; 0 protects that channel, from Clear too.
    /// </summary>
    public static readonly delegate* unmanaged<byte, byte, byte, byte, void> ColorMask =
        (delegate* unmanaged<byte, byte, byte, byte, void>)GlLibrary.Find("glColorMask");
    public static readonly delegate* unmanaged<uint, void> CullFace = (delegate* unmanaged<uint, void>)GlLibrary.Find("glCullFace");
    public static readonly delegate* unmanaged<uint, void> FrontFace = (delegate* unmanaged<uint, void>)GlLibrary.Find("glFrontFace");
    /// <summary>
    /// Source and target factor for colour, then the same pair for alpha. QuadPainter passes One
    /// and OneMinusSourceAlpha, which expects colours already multiplied by their alpha: white at
    /// half alpha is 0.5, and over a grey of 0.2 it gives 0.5 + 0.2 * 0.5 = 0.6.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, uint, uint, void> BlendFuncSeparate =
        (delegate* unmanaged<uint, uint, uint, uint, void>)GlLibrary.Find("glBlendFuncSeparate");
    /// <summary>
    /// Left, bottom, width and height in pixels. The origin is the lower left corner.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, void> Viewport = (delegate* unmanaged<int, int, int, int, void>)GlLibrary.Find("glViewport");
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor =
        (delegate* unmanaged<float, float, float, float, void>)GlLibrary.Find("glClearColor");
    public static readonly delegate* unmanaged<uint, void> Clear = (delegate* unmanaged<uint, void>)GlLibrary.Find("glClear");
    /// <summary>
    /// Rows of pixels are taken to start at multiples of 4 bytes unless this is changed. A row of 3
    /// pixels with one byte each would then be read as 4 bytes, and the picture would be skewed.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, void> PixelStorei = (delegate* unmanaged<uint, int, void>)GlLibrary.Find("glPixelStorei");
    public static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)GlLibrary.Find("glFlush");
    /// <summary>
    /// Waits until the graphics card has done everything, whereas Flush only sends the commands off
    /// and returns.
    /// </summary>
    public static readonly delegate* unmanaged<void> Finish = (delegate* unmanaged<void>)GlLibrary.Find("glFinish");
    /// <summary>
    /// The returned handle belongs to the caller and must go to DeleteSync.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, nint> FenceSync = (delegate* unmanaged<uint, uint, nint>)GlLibrary.Find("glFenceSync");
    /// <summary>
    /// The last argument is the longest wait in nanoseconds, so a millisecond is 1,000,000. With 0
    /// it returns at once and only tells whether the fence has been passed.
    /// </summary>
    public static readonly delegate* unmanaged<nint, uint, ulong, uint> ClientWaitSync =
        (delegate* unmanaged<nint, uint, ulong, uint>)GlLibrary.Find("glClientWaitSync");
    public static readonly delegate* unmanaged<nint, void> DeleteSync = (delegate* unmanaged<nint, void>)GlLibrary.Find("glDeleteSync");
    /// <summary>
    /// Returns a recorded error and clears it. Errors stay until they are asked for, so one found
    /// here may come from a much earlier call.
    /// </summary>
    public static readonly delegate* unmanaged<uint> GetError = (delegate* unmanaged<uint>)GlLibrary.Find("glGetError");
    /// <summary>
    /// The text ends with a zero and belongs to the driver, so it must not be freed.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*> GetString = (delegate* unmanaged<uint, byte*>)GlLibrary.Find("glGetString");
    /// <summary>
    /// Gives one extension by its index. A core profile no longer lists them all in a single
    /// GetString.
    /// </summary>
    static readonly delegate* unmanaged<uint, uint, byte*> GetStringi = (delegate* unmanaged<uint, uint, byte*>)GlLibrary.Find("glGetStringi");
    /// <summary>
    /// Writes as many integers as the name has values, without knowing how much room there is.
    /// Number is the way to call it.
    /// </summary>
    static readonly delegate* unmanaged<uint, int*, void> GetIntegerv = (delegate* unmanaged<uint, int*, void>)GlLibrary.Find("glGetIntegerv");

    // Meshes
    public static readonly delegate* unmanaged<int, uint*, void> GenVertexArrays = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenVertexArrays");
    /// <summary>
    /// A vertex array remembers the attribute pointers, their divisors and the index buffer.
    /// Binding 0 after use keeps later calls from changing it by accident.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> BindVertexArray = (delegate* unmanaged<uint, void>)GlLibrary.Find("glBindVertexArray");
    public static readonly delegate* unmanaged<int, uint*, void> GenBuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenBuffers");
    /// <summary>
    /// Takes a count and a pointer to the ids, like the other functions that delete several
    /// objects. An id of 0 is ignored.
    /// </summary>
    public static readonly delegate* unmanaged<int, uint*, void> DeleteBuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteBuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindBuffer = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindBuffer");
    /// <summary>
    /// Ties a buffer to a numbered binding point. A shader block reads it when UniformBlockBinding
    /// has given the block the same number.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, uint, void> BindBufferBase =
        (delegate* unmanaged<uint, uint, uint, void>)GlLibrary.Find("glBindBufferBase");
    /// <summary>
    /// Makes new storage, so draws still under way can keep the old one. Null as data reserves the
    /// bytes without filling them.
    /// </summary>
    public static readonly delegate* unmanaged<uint, nint, void*, uint, void> BufferData =
        (delegate* unmanaged<uint, nint, void*, uint, void>)GlLibrary.Find("glBufferData");
    /// <summary>
    /// Offset and length are in bytes and must lie within the storage that BufferData made; this
    /// call never enlarges it.
    /// </summary>
    public static readonly delegate* unmanaged<uint, nint, nint, void*, void> BufferSubData =
        (delegate* unmanaged<uint, nint, nint, void*, void>)GlLibrary.Find("glBufferSubData");
    public static readonly delegate* unmanaged<uint, void> EnableVertexAttribArray =
        (delegate* unmanaged<uint, void>)GlLibrary.Find("glEnableVertexAttribArray");
    /// <summary>
    /// Also records the buffer now bound as ArrayBuffer, so that one must be bound first. The last
    /// argument is an offset in that buffer, not an address. In QuadPainter seven vectors of 16
    /// bytes come first, so the colours start 112 bytes into a quad; their 1 for normalising turns
    /// a byte of 255 into 1.0.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer =
        (delegate* unmanaged<uint, int, uint, byte, int, nint, void>)GlLibrary.Find("glVertexAttribPointer");
    /// <summary>
    /// A divisor of 1 moves the attribute on once per copy instead of once per corner, so all
    /// corners of a quad read the same values.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> VertexAttribDivisor =
        (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glVertexAttribDivisor");
    /// <summary>
    /// The last argument is added to each index, so meshes can share a buffer: index 2 with a base
    /// of 100 reads vertex 102. The fourth is an offset in bytes into the index buffer.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, nint, int, int, void> DrawElementsInstancedBaseVertex =
        (delegate* unmanaged<uint, int, uint, nint, int, int, void>)GlLibrary.Find("glDrawElementsInstancedBaseVertex");
    public static readonly delegate* unmanaged<uint, int, int, void> DrawArrays = (delegate* unmanaged<uint, int, int, void>)GlLibrary.Find("glDrawArrays");
    /// <summary>
    /// First corner, corners per copy and copies. QuadPainter passes 0, 24 and the quads of a run,
    /// so 3 quads make 72 corners or 24 triangles.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, void> DrawArraysInstanced =
        (delegate* unmanaged<uint, int, int, int, void>)GlLibrary.Find("glDrawArraysInstanced");

    // Shaders
    public static readonly delegate* unmanaged<uint, uint> CreateShader = (delegate* unmanaged<uint, uint>)GlLibrary.Find("glCreateShader");
    /// <summary>
    /// The driver copies the text, so its memory need only last for the call. Without lengths each
    /// piece must end with a zero.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource =
        (delegate* unmanaged<uint, int, byte**, int*, void>)GlLibrary.Find("glShaderSource");
    /// <summary>
    /// Reports no failure by itself; GetShaderiv must be asked for the result, and GetShaderInfoLog
    /// tells the reason.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> CompileShader = (delegate* unmanaged<uint, void>)GlLibrary.Find("glCompileShader");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetShaderiv =
        (delegate* unmanaged<uint, uint, int*, void>)GlLibrary.Find("glGetShaderiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog =
        (delegate* unmanaged<uint, int, int*, byte*, void>)GlLibrary.Find("glGetShaderInfoLog");
    /// <summary>
    /// A shader that is still attached to a program is only marked, and goes away once DetachShader
    /// releases it.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> DeleteShader = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDeleteShader");
    public static readonly delegate* unmanaged<uint, uint, void> DetachShader = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glDetachShader");
    public static readonly delegate* unmanaged<uint> CreateProgram = (delegate* unmanaged<uint>)GlLibrary.Find("glCreateProgram");
    public static readonly delegate* unmanaged<uint, uint, void> AttachShader = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glAttachShader");
    /// <summary>
    /// Attributes and parameters of a program that concern linking must be set before this call.
    /// Locations of uniforms are known only after it.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> LinkProgram = (delegate* unmanaged<uint, void>)GlLibrary.Find("glLinkProgram");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetProgramiv =
        (delegate* unmanaged<uint, uint, int*, void>)GlLibrary.Find("glGetProgramiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetProgramInfoLog =
        (delegate* unmanaged<uint, int, int*, byte*, void>)GlLibrary.Find("glGetProgramInfoLog");
    public static readonly delegate* unmanaged<uint, void> UseProgram = (delegate* unmanaged<uint, void>)GlLibrary.Find("glUseProgram");
    /// <summary>
    /// Gives -1 if the name does not exist or the compiler has dropped it as unused. Setting a
    /// uniform at -1 does nothing and is no error.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*, int> GetUniformLocation =
        (delegate* unmanaged<uint, byte*, int>)GlLibrary.Find("glGetUniformLocation");
    public static readonly delegate* unmanaged<int, int, void> Uniform1i = (delegate* unmanaged<int, int, void>)GlLibrary.Find("glUniform1i");
    /// <summary>
    /// Writes to the program in use, so UseProgram must come first, as in QuadPainter.Draw. The
    /// program keeps the value when another one is used.
    /// </summary>
    public static readonly delegate* unmanaged<int, float, float, float, float, void> Uniform4f =
        (delegate* unmanaged<int, float, float, float, float, void>)GlLibrary.Find("glUniform4f");
    public static readonly delegate* unmanaged<uint, byte*, uint> GetUniformBlockIndex =
        (delegate* unmanaged<uint, byte*, uint>)GlLibrary.Find("glGetUniformBlockIndex");
    public static readonly delegate* unmanaged<uint, uint, uint, void> UniformBlockBinding =
        (delegate* unmanaged<uint, uint, uint, void>)GlLibrary.Find("glUniformBlockBinding");

    // Vertex and fragment shaders that are combined as needed
    public static readonly delegate* unmanaged<uint, uint, int, void> ProgramParameteri =
        (delegate* unmanaged<uint, uint, int, void>)GlLibrary.Find("glProgramParameteri");
    /// <summary>
    /// Pipelines need OpenGL 4.1 or an extension. An address alone does not prove that the driver
    /// supports them, because glX may return one for functions it does not know.
    /// </summary>
    public static readonly delegate* unmanaged<int, uint*, void> GenProgramPipelines =
        (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenProgramPipelines");
    public static readonly delegate* unmanaged<uint, uint, uint, void> UseProgramStages =
        (delegate* unmanaged<uint, uint, uint, void>)GlLibrary.Find("glUseProgramStages");
    /// <summary>
    /// Has an effect only while no program is in use, since one set with UseProgram takes
    /// precedence.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> BindProgramPipeline = (delegate* unmanaged<uint, void>)GlLibrary.Find("glBindProgramPipeline");

    // Textures and targets
    public static readonly delegate* unmanaged<int, uint*, void> GenTextures = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenTextures");
    /// <summary>
    /// Chooses the unit on which BindTexture and the calls that change a texture then act.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> ActiveTexture = (delegate* unmanaged<uint, void>)GlLibrary.Find("glActiveTexture");
    public static readonly delegate* unmanaged<uint, uint, void> BindTexture = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindTexture");
    /// <summary>
    /// Null as data reserves the picture without defined contents, as for the 3 by 3 texture in
    /// QuadPainter. The sixth argument, the border, must be 0.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)GlLibrary.Find("glTexImage2D");
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)GlLibrary.Find("glTexSubImage2D");
    /// <summary>
    /// The setting belongs to the texture that is bound, not to the unit.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, int, void> TexParameteri =
        (delegate* unmanaged<uint, uint, int, void>)GlLibrary.Find("glTexParameteri");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteTextures = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteTextures");
    public static readonly delegate* unmanaged<int, uint*, void> GenFramebuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenFramebuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindFramebuffer = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindFramebuffer");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D =
        (delegate* unmanaged<uint, uint, uint, uint, int, void>)GlLibrary.Find("glFramebufferTexture2D");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer =
        (delegate* unmanaged<uint, uint, uint, uint, void>)GlLibrary.Find("glFramebufferRenderbuffer");
    /// <summary>
    /// Worth asking after all parts are attached: drawing into an incomplete framebuffer only
    /// records an error.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint> CheckFramebufferStatus = (delegate* unmanaged<uint, uint>)GlLibrary.Find("glCheckFramebufferStatus");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteFramebuffers =
        (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteFramebuffers");
    /// <summary>
    /// Both rectangles are given by two corners, not by a corner and a size. It copies from the
    /// framebuffer bound for reading to the one bound for drawing.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)GlLibrary.Find("glBlitFramebuffer");
    public static readonly delegate* unmanaged<int, uint*, void> GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenRenderbuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindRenderbuffer");
    public static readonly delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample =
        (delegate* unmanaged<uint, int, uint, int, int, void>)GlLibrary.Find("glRenderbufferStorageMultisample");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteRenderbuffers =
        (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteRenderbuffers");
    public static readonly delegate* unmanaged<uint, void> DrawBuffer = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDrawBuffer");
    public static readonly delegate* unmanaged<uint, void> ReadBuffer = (delegate* unmanaged<uint, void>)GlLibrary.Find("glReadBuffer");
    /// <summary>
    /// Rows come from bottom to top, so a picture that starts at the top must be turned over. With
    /// a pointer to memory the call waits until drawing is finished.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels =
        (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)GlLibrary.Find("glReadPixels");

    /// <summary>Creates one object with a function such as <see cref="GenBuffers"/>, and returns its id.</summary>
    public static uint Make(delegate* unmanaged<int, uint*, void> generate)
    {
        // A local variable lies on the stack and cannot be moved by the garbage collector, so its
        // address needs no pinning.
        uint id;
        generate(1, &id);
        return id;
    }

    /// <summary>
    /// Only for names with a single value. The driver would write the four numbers of a viewport
    /// past this one integer.
    /// </summary>
    public static int Number(uint name)
    {
        int number;
        GetIntegerv(name, &number);
        return number;
    }

    /// <summary>Whether the driver has an extension, that is, something that OpenGL 3.3 does not guarantee.</summary>
    public static bool Offers(string extension)
    {
        // The whole name must match, including its "GL_" prefix and case. The search makes a new
        // string for each extension it passes, so the answer is better kept than asked for in
        // every frame.
        int count = Number(ExtensionCount);
        for (uint i = 0; i < count; i++)
            if (new string((sbyte*)GetStringi(Extensions, i)) == extension) return true;
        return false;
    }
}
