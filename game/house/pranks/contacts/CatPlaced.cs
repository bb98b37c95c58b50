/// <summary>Raises its event every frame while the cat is where the player has put it, such as on the teacher's sofa.</summary>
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
