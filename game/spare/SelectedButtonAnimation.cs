/// <summary>Swells a little, to mark the chosen button.</summary>
[Spare("Lifts makes buttons grow under the pointer, and ScaleAnim draws the eye to them")]
public class SelectedButtonAnimation : Component
{
    protected override void OnStart() => Tween.Scale(Object, new(1.2f), new() { Speed = 2, Ease = Ease.Linear });
}
