/// <summary>Starts the film that stars the chosen child, the boy or the girl.</summary>
public class CinematicCharecterBased : Component
{
    public SceneObject? boycinematic,
        Girlcinematic;
    public int index_;

    protected override void OnStart() => Select(index_ = PreferenceManager.CurrentCharacterIndex);

    public void Select(int index)
    {
        if ((index == 0 ? boycinematic : Girlcinematic) is { } film)
            film.Active = true;
    }
}
