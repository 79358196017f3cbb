namespace Game;

/// <summary>Knows every vehicle of a world.</summary>
public sealed class CarManager : SingleInstance<CarManager>
{
    private readonly List<Car> cars = [];
    private int carIndex;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<Car> carsTotal => cars;

    internal void AddCar(Car car)
    {
        cars.Add(car);
        if (car.carType != CarType.Car) return;
        car.Node.Name = $"Car_{carIndex}";
        car.carWeight = carIndex++; // of two on the road one always goes first
    }

    internal void RemoveCar(Car car) => cars.Remove(car);
}
