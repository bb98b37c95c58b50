/// <summary>A map that lists places, such as those of the teacher's portraits. The player ticks off where he has been.</summary>
public class EasterEggMapManipulation : HoldsTeacher
{
    static readonly Color red = new(1, 0, 0),
        green = new(0, 1, 0);

    public void Button1(Image image) => image.Color = image.Color == red ? green : red;
}
