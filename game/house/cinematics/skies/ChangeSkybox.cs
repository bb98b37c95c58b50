/// <summary>Makes evening fall as soon as the level begins.</summary>
public class ChangeSkybox : Component
{
    public Material? eveningSkybox;

    protected override void OnStart() => Show(eveningSkybox);

    internal static void Show(Material? picture)
    {
        if (picture != null)
            Sky.Material = picture;
    }

    /// <summary>The sky that every sky-changing component works on. It is created on first use.</summary>
    internal static Sky Sky => World.Find<Sky>() ?? World.Place(new SceneObject("Sky")).Add<Sky>();
}
