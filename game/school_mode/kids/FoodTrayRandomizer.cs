/// <summary>Puts one or two dishes on a tray whenever it is shown.</summary>
public class FoodTrayRandomizer : Component
{
    public List<SceneObject> foodItems = [];

    protected override void OnEnabled()
    {
        Chance.Of(foodItems).Active = true;
        Chance.Of(foodItems).Active = true;
    }

    protected override void OnDisabled() => foodItems.Switch(false);
}
