/*
 * Binds OpenGL at run time. Load walks the public static fields of the class by reflection, puts
 * "gl" in front of each name, has the function that Finder returns look up the address, and stores
 * it in the field. Until then the pointers are null, and a call through one brings the process
 * down, so Load has to come before any drawing. Constants share the class with the functions and
 * are skipped. The last step of Load already calls through a loaded pointer to set IsSoftware.
 */
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The part of OpenGL 3.3 that we draw with; each field is the function of the same name.</summary>
static unsafe class Gl
{
#pragma warning disable CS0649 // filled by Load
    /// <summary>
    /// Nothing checks these signatures against the driver, so each must match the C prototype:
    /// enums and object names are uint, counts and signed values int. The field's name is the
    /// lookup key, so Enable becomes glEnable, and renaming a field makes Load throw or bind
    /// another function.
    /// </summary>
    public static delegate* unmanaged<uint, void> Enable,
        Disable,
        UseProgram,
        BindVertexArray,
        CompileShader,
        LinkProgram,
        ActiveTexture,
        EnableVertexAttribArray,
        DepthFunc,
        Clear,
        CullFace,
        DeleteShader;
    public static delegate* unmanaged<byte, void> DepthMask;
    public static delegate* unmanaged<double, double, void> DepthRange;
    public static delegate* unmanaged<byte, byte, byte, byte, void> ColorMask;
    public static delegate* unmanaged<uint> CreateProgram;
    /// <summary>
    /// The text belongs to the driver and ends with a zero byte, so callers copy it and don't free
    /// it.
    /// </summary>
    public static delegate* unmanaged<uint, byte*> GetString;
    public static delegate* unmanaged<uint, uint> CreateShader,
        CheckFramebufferStatus;
    public static delegate* unmanaged<uint, uint, void> AttachShader,
        BindBuffer,
        BindTexture,
        BindFramebuffer,
        BlendFunc;
    public static delegate* unmanaged<uint, uint, uint, uint, void> BlendFuncSeparate;
    /// <summary>
    /// Takes an array of texts and one of their lengths; null for the lengths means that each text
    /// ends with a zero byte.
    /// </summary>
    public static delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource;
    public static delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog,
        GetProgramInfoLog;
    public static delegate* unmanaged<uint, uint, int*, void> GetShaderiv,
        GetProgramiv;
    public static delegate* unmanaged<int, uint*, void> GenBuffers,
        GenVertexArrays,
        GenTextures,
        GenFramebuffers,
        DeleteBuffers,
        DeleteVertexArrays,
        DeleteTextures,
        DeleteFramebuffers;
    public static delegate* unmanaged<uint, nint, void*, uint, void> BufferData;
    public static delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer;
    /// <summary>
    /// The nint is a byte offset into the bound element buffer, not a count of indices.
    /// </summary>
    public static delegate* unmanaged<uint, int, uint, nint, void> DrawElements;
    public static delegate* unmanaged<uint, int*, uint, nint*, int, void> MultiDrawElements;
    public static delegate* unmanaged<uint, int, int, void> DrawArrays;
    public static delegate* unmanaged<uint, byte*, int> GetUniformLocation;
    public static delegate* unmanaged<int, int, void> Uniform1i;
    public static delegate* unmanaged<int, float, void> Uniform1f;
    public static delegate* unmanaged<int, int, float*, void> Uniform2fv,
        Uniform3fv,
        Uniform4fv;
    public static delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4fv;
    public static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D;
    public static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D;
    public static delegate* unmanaged<uint, uint, int, void> TexParameteri;
    public static delegate* unmanaged<uint, uint, float, void> TexParameterf;
    public static delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D;
    public static delegate* unmanaged<int, int, int, int, void> Viewport,
        Scissor;
    public static delegate* unmanaged<float, float, float, float, void> ClearColor;
    public static delegate* unmanaged<float, float, void> PolygonOffset;
    public static delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels;
#pragma warning restore CS0649

    /// <summary>
    /// These must stay const: Load skips literals, but would search the driver for "glTriangles" if
    /// this were a static readonly field.
    /// </summary>
    public const uint Triangles = 4,
        TriangleStrip = 5,
        DepthTest = 0x0B71,
        CullFaces = 0x0B44,
        Blend = 0x0BE2,
        ScissorTest = 0x0C11,
        PolygonOffsetFill = 0x8037,
        Less = 0x0201,
        LessOrEqual = 0x0203,
        Front = 0x0404,
        Back = 0x0405,
        Zero = 0,
        One = 1,
        SourceAlpha = 0x0302,
        OneMinusSourceAlpha = 0x0303,
        OneMinusSourceColor = 0x0301,
        VertexShader = 0x8B31,
        FragmentShader = 0x8B30,
        Compiled = 0x8B81,
        Linked = 0x8B82,
        ArrayBuffer = 0x8892,
        ElementBuffer = 0x8893,
        StaticDraw = 0x88E4,
        StreamDraw = 0x88E0,
        Byte = 0x1400,
        UnsignedByte = 0x1401,
        UnsignedShort = 0x1403,
        UnsignedInt = 0x1405,
        Float = 0x1406,
        Half = 0x140B,
        Texture2D = 0x0DE1,
        Texture0 = 0x84C0,
        Rgba = 0x1908,
        DepthComponent = 0x1902,
        MinFilter = 0x2801,
        MagFilter = 0x2800,
        WrapS = 0x2802,
        WrapT = 0x2803,
        MaxLevel = 0x813D,
        MaxAnisotropy = 0x84FE,
        Framebuffer = 0x8D40,
        ColorAttachment = 0x8CE0,
        DepthAttachment = 0x8D00,
        FramebufferComplete = 0x8CD5,
        ColorBit = 0x4000,
        DepthBit = 0x0100;

    /// <summary>
    /// Signed, unlike the constants above, because TexParameteri and the internal format of
    /// TexImage2D take int.
    /// </summary>
    public const int Nearest = 0x2600,
        Linear = 0x2601,
        LinearMipNearest = 0x2701,
        LinearMipLinear = 0x2703,
        Repeat = 0x2901,
        ClampToEdge = 0x812F,
        Rgba8 = 0x8058,
        Rgba16 = 0x805B,
        Rgba16F = 0x881A,
        Depth24 = 0x81A6;

    /// <summary>True if there is no graphics card, so that the processor does the drawing.</summary>
    public static bool IsSoftware { get; private set; }

    /// <summary>Finds all functions; the window's context must be current.</summary>
    public static void Load()
    {
        var find = Finder();
        // The backing field of IsSoftware is private, so this search doesn't return it.
        foreach (var function in typeof(Gl).GetFields(BindingFlags.Static | BindingFlags.Public))
        {
            if (function.IsLiteral)
                continue;
            var address = find("gl" + function.Name);
            if (address == 0)
                throw new NotSupportedException($"The graphics driver has no gl{function.Name}; OpenGL 3.3 is needed.");
            function.SetValue(null, address);
        }
        const uint Renderer = 0x1F01;
        // Works only after the loop, which fills GetString. A null answer becomes an empty name,
        // which counts as a graphics card.
        var name = Marshal.PtrToStringUTF8((nint)GetString(Renderer)) ?? "";
        IsSoftware = name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("SwiftShader");
    }

    public static uint NewVertexArray()
    {
        // A local on the stack doesn't move, so its address can go to the driver without fixed.
        uint made;
        GenVertexArrays(1, &made);
        return made;
    }

    public static uint NewBuffer()
    {
        uint made;
        GenBuffers(1, &made);
        return made;
    }

    /// <summary>
    /// Returns a function that gives an address, or 0 if there is none. The library stays loaded,
    /// because the addresses point into it.
    /// </summary>
    static Func<string, nint> Finder()
    {
        if (OperatingSystem.IsMacOS())
        {
            // The framework exports its functions by name, so no lookup function of the driver is
            // needed.
            var framework = NativeLibrary.Load("/System/Library/Frameworks/OpenGL.framework/OpenGL");
            return name => NativeLibrary.TryGetExport(framework, name, out var address) ? address : 0;
        }
        var (file, finder) = OperatingSystem.IsWindows() ? ("opengl32.dll", "wglGetProcAddress") : ("libGL.so.1", "glXGetProcAddressARB");
        var library = NativeLibrary.Load(file);
        var find = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, finder);
        return name =>
        {
            // The finder expects a C string in unmanaged memory; it is needed only during the call
            // and freed straight after.
            var text = Marshal.StringToCoTaskMemUTF8(name);
            var address = find((byte*)text);
            Marshal.FreeCoTaskMem(text);
            // On Windows only the OpenGL library itself knows the oldest functions, and a small number means "not found".
            return address is > 3 or < -1 ? address
                : NativeLibrary.TryGetExport(library, name, out address) ? address
                : 0;
        };
    }
}
