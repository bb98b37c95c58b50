/// <summary>Makes its button swell a little, to mark it as the chosen one.</summary>
[Spare("Lifts makes buttons grow under the pointer, and ScaleAnim draws the eye to them")]
public class SelectedButtonAnimation : Component
{
    protected override void OnStart() => Tween.Scale(Object, new(1.2f), new() { Speed = 2, Ease = Ease.Linear });
}
