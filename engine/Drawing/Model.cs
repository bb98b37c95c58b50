namespace Engine;

/// <summary>Shows a mesh where its object is.</summary>
public class Model : Component
{
    internal static readonly List<Model> Running = [];

    public Mesh? Mesh;

    /// <summary>Materials that replace the mesh's own, one for each slot; null keeps the mesh's own.</summary>
    public List<Material?> Materials = [];

    /// <summary>What a slot shows: the model's own entry, otherwise the mesh's material.</summary>
    public Material? MaterialAt(int slot)
    {
        if (slot < Materials.Count && Materials[slot] is { } own)
            return own;
        return Mesh is { } mesh && slot < mesh.Materials.Length ? mesh.Materials[slot] : null;
    }

    /// <summary>The runs of triangles that are drawn with one material each.</summary>
    internal ReadOnlySpan<MeshPart> Parts =>
        Mesh is not { } mesh ? []
        : mesh.Parts.Length > 0 ? mesh.Parts
        : mesh.WholePart;

    /// <summary>True if the model never moves. It is then merged with its neighbours, and its light is traced in advance.</summary>
    public bool IsStill;

    /// <summary>True if the model is drawn as part of its room.</summary>
    internal bool IsMerged { get; set; }

    public bool CastsShadow = true;

    /// <summary>1 is solid.</summary>
    public float Opacity = 1;

    /// <summary>The colour of an outline and a glow around the thing; clear means none.</summary>
    public Color Highlight = Color.Clear;

    public virtual Box WorldBounds => Mesh == null ? new(Position, Position) : Mesh.Bounds.Moved(Object.ToWorld);

    public Material? Material
    {
        get => MaterialAt(0);
        set
        {
            if (Materials.Count == 0)
                Materials.Add(value);
            else
                Materials[0] = value;
        }
    }

    /// <summary>Returns a material for this slot that no other model shares, so that it can be changed.</summary>
    public Material OwnMaterial(int slot = 0)
    {
        while (Materials.Count <= slot)
            Materials.Add(null);
        if (owned.Add(slot))
            Materials[slot] = MaterialAt(slot)?.Own() ?? new Material();
        return Materials[slot]!;
    }

    readonly HashSet<int> owned = [];

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled() => Running.Remove(this);
}
