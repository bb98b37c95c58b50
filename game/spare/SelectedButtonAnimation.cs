/// <summary>Swells a little, to mark the button that is chosen.</summary>
[Spare("Buttons grow under the pointer with Lifts, and ScaleAnim calls for a press")]
public class SelectedButtonAnimation : Component
{
    protected override void OnStart() => Tween.Scale(Object, new(1.2f), new() { Speed = 2, Ease = Ease.Linear });
}
