/// <summary>Lets a player try to free the caged cat without its key. The level decides what he is told then.</summary>
public class FreeCat : Interactable
{
    public override void OnInteraction() { }
}
