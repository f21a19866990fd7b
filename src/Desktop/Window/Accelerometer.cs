using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Reads the tilt of the device. The sensor is opened when first asked for, since few computers have one.</summary>
sealed unsafe class Accelerometer(InputDevices devices)
{
    SDL_Sensor* sensor;
    bool wasOpened;

    public void Update()
    {
        if (!devices.WantsAcceleration)
            return;
        if (!wasOpened)
            Open();
        var values = stackalloc float[3];
        // SDL's third axis points out of the screen, the game's into it.
        if (sensor != null && SDL_GetSensorData(sensor, values, 3))
            devices.Acceleration = new(values[0], values[1], -values[2]);
    }

    void Open()
    {
        wasOpened = true;
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR))
            return;
        using var sensors = SDL_GetSensors();
        for (var i = 0; i < sensors?.Count && sensor == null; i++)
            if (SDL_GetSensorTypeForID(sensors[i]) == SDL_SensorType.SDL_SENSOR_ACCEL)
                sensor = SDL_OpenSensor(sensors[i]);
    }
}
