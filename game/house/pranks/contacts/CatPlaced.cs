/// <summary>Tells, as long as the cat is there, that it is.</summary>
public class CatPlaced : Component
{
    public static event Action? CatPlace;

    public SceneObject? Cat;

    protected override void OnFrame()
    {
        if (Cat is { ActiveInScene: true })
            CatPlace?.Invoke();
    }
}
