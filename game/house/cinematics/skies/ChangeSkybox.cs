/// <summary>Evening falls as soon as the level begins.</summary>
public class ChangeSkybox : Component
{
    public Material? eveningSkybox;

    protected override void OnStart() => Show(eveningSkybox);

    internal static void Show(Material? picture)
    {
        if (picture != null)
            Sky.Material = picture;
    }

    /// <summary>What every change of the sky works on.</summary>
    internal static Sky Sky => World.Find<Sky>() ?? World.Place(new SceneObject("Sky")).Add<Sky>();
}
