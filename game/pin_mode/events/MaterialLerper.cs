namespace PullTheString;

/// <summary>Gives one part of a character other materials: soot, slime, a soaking.</summary>
public class MaterialLerper : Component
{
    public Characters characterName;
    public int meshIndex;
    public int delay;
    public List<Material?> materialToAssign = [];

    protected override void OnEnabled() => Later(nameof(changeMaterial), delay);

    void changeMaterial() =>
        References.Person(characterName).Get<CharacterControl>()!.skinMeshes[meshIndex].Materials = [.. materialToAssign];
}
