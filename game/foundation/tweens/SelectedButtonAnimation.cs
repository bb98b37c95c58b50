/// <summary>Swells a little, to mark the button that is chosen.</summary>
public class SelectedButtonAnimation : Component
{
    protected override void OnStart() => Tween.Scale(Object, new(1.2f), new() { Speed = 2, Ease = Ease.Linear });
}
