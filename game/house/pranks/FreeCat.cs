/// <summary>The caged cat offers its button, but a tap alone doesn't free it.</summary>
public class FreeCat : Interactable
{
    public override void OnInteraction() { }
}
