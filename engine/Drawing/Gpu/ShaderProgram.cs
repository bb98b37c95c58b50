using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>A program for the graphics card, built from a file in the folder Shaders with some switches set.</summary>
sealed unsafe class ShaderProgram
{
    readonly Dictionary<string, int> places = [];
    readonly string file;
    readonly string[] switches;
    uint program;

    /// <param name="file">The file's name without its extension. The text of the file "common" is put in front of it.</param>
    /// <param name="switches">Names that the file tests with #ifdef.</param>
    public ShaderProgram(string file, params ReadOnlySpan<string> switches) => (this.file, this.switches) = (file, switches.ToArray());

    public void Use()
    {
        // Built only now, because the game's first frame needs few of the programs.
        if (program == 0)
            program = Build();
        Gl.UseProgram(program);
    }

    uint Build()
    {
        var head = new StringBuilder("#version 330 core\n");
        foreach (var each in switches)
            head.Append($"#define {each}\n");
        var text = Read("common") + Read(file);

        var built = Gl.CreateProgram();
        var vertex = Compile(file, Gl.VertexShader, head + "#define VERTEX\n" + text);
        var fragment = Compile(file, Gl.FragmentShader, head + "#define FRAGMENT\n" + text);
        Gl.AttachShader(built, vertex);
        Gl.AttachShader(built, fragment);
        Gl.LinkProgram(built);
        int linked;
        Gl.GetProgramiv(built, Gl.Linked, &linked);
        if (linked == 0)
            throw new InvalidOperationException($"The shader \"{file}\" can't be linked: {Notes(Gl.GetProgramInfoLog, built)}");
        Gl.DeleteShader(vertex);
        Gl.DeleteShader(fragment);
        return built;
    }

    // These set values in the program that is in use. Names that this variant of the program lacks are ignored.

    public void Set(string name, float value) => Gl.Uniform1f(Place(name), value);

    public void Set(string name, int value) => Gl.Uniform1i(Place(name), value);

    public void Set(string name, Vector2 value) => Gl.Uniform2fv(Place(name), 1, &value.X);

    public void Set(string name, Vector3 value) => Gl.Uniform3fv(Place(name), 1, &value.X);

    public void Set(string name, Vector4 value) => Gl.Uniform4fv(Place(name), 1, &value.X);

    public void Set(string name, Matrix4x4 value) => Gl.UniformMatrix4fv(Place(name), 1, 0, &value.M11);

    public void Set(string name, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values)
            Gl.Uniform3fv(Place(name), values.Length, (float*)first);
    }

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
            Gl.Uniform4fv(Place(name), values.Length, (float*)first);
    }

    int Place(string name)
    {
        if (places.TryGetValue(name, out var place))
            return place;
        fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
            place = Gl.GetUniformLocation(program, text);
        return places[name] = place;
    }

    static uint Compile(string file, uint stage, string text)
    {
        var shader = Gl.CreateShader(stage);
        fixed (byte* source = Encoding.ASCII.GetBytes(text + "\0"))
        {
            var start = source;
            Gl.ShaderSource(shader, 1, &start, null);
        }
        Gl.CompileShader(shader);
        int compiled;
        Gl.GetShaderiv(shader, Gl.Compiled, &compiled);
        if (compiled == 0)
            throw new InvalidOperationException($"The shader \"{file}\" can't be compiled: {Notes(Gl.GetShaderInfoLog, shader)}");
        return shader;
    }

    static string Notes(delegate* unmanaged<uint, int, int*, byte*, void> read, uint of)
    {
        var notes = stackalloc byte[2000];
        int length;
        read(of, 2000, &length, notes);
        return Marshal.PtrToStringUTF8((nint)notes, length);
    }

    static string Read(string file)
    {
        using var stream =
            typeof(ShaderProgram).Assembly.GetManifestResourceStream($"Shaders/{file}.glsl")
            ?? throw new FileNotFoundException($"There is no shader \"{file}\"");
        return new StreamReader(stream).ReadToEnd();
    }
}
