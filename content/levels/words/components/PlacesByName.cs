namespace Content.Levels;

/// <summary>Tells in a hint where a thing lies that he has dropped.</summary>
sealed class PlacesByName : Whereabouts
{
    public override string Of(Vector3 place) => Directions.NameOf(place);
}
