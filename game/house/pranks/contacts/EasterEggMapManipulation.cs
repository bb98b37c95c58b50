/// <summary>A map on which the player ticks off what he has found.</summary>
public class EasterEggMapManipulation : HoldsTeacher
{
    static readonly Color red = new(1, 0, 0),
        green = new(0, 1, 0);

    public void Button1(Image image) => image.Color = image.Color == red ? green : red;
}
